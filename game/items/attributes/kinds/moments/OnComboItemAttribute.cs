/// <summary>The base of what happens at every so many kills of a combo.</summary>
public abstract class OnComboItemAttribute : ItemAttribute
{
    public int comboCount = 10;

    public sealed override void ExecuteAttribute(object argument)
    {
        if (comboCount != 0 && ComboManager.comboCounter % comboCount == 0) OnCombo((Unit)argument);
    }

    /// <summary>The last of the kills was this one.</summary>
    protected abstract void OnCombo(Unit unit);
}
