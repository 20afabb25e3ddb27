/// <summary>The base of what happens when a hit of the hero turns out lucky.</summary>
public abstract class OnLuckyHitItemAttribute : ItemAttribute;
