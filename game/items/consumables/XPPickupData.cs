/// <summary>Brings the player on towards the next level of the season.</summary>
public sealed class XPPickupData : ConsumableItemData
{
    /// <summary>The part of what the level needs.</summary>
    public float xpMultiplier = 0.1f;

    public override void UsePickup()
    {
        base.UsePickup();
        var player = PlayerManager.Instance.LocalPlayer;
        player.AddXP(GetAmount(player.LevelData.Scale(player.LevelData.paragonLevel)));
    }

    /// <summary>At least one, since a pickup that gives nothing is a fault to the eye.</summary>
    internal int GetAmount(int needed) => Math.Max(1, (int)(xpMultiplier * needed));
}
