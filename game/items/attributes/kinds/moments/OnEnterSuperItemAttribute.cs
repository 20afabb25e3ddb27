/// <summary>The base of what happens when the hero mounts its vehicle.</summary>
public abstract class OnEnterSuperItemAttribute : ItemAttribute;
