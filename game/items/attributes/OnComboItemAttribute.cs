/// <summary>The base of attributes that act when a kill adds to a combo. They get the unit that was killed.</summary>
public abstract class OnComboItemAttribute : ItemAttribute
{
    /// <summary>Acts at every so many kills.</summary>
    public int comboCount = 10;
}
