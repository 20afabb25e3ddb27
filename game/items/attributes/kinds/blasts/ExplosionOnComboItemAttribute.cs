/// <summary>Every so many kills of a combo give a status to all around the last. The blast itself does not hurt.</summary>
public sealed class ExplosionOnComboItemAttribute : OnComboItemAttribute
{
    public AttributeBlast blast = new() { damageMultiplier = 0 };

    public override string GetDescription(float modifier) => Describe(descriptionKey.Length > 0 ? descriptionKey : "ExplosionOnComboItemAttribute",
        [("COMBO_VALUE", AbilityData.GetValue(comboCount)), .. blast.Words(AbilityData.GetValue(blast.radius))]);

    protected override void OnCombo(Unit unit) => blast.SetOff(unit);
}
