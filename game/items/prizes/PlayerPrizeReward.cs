/// <summary>Something that the player is granted, as the prize reveal shows it.</summary>
public sealed class PlayerPrizeReward
{
    public ServerObject? serverObject;

    /// <summary>The rolled item; equipment is granted with one.</summary>
    public EquippableItem? item;

    public int quantity;

    /// <summary>An artifact that the player owned in its highest rank already: something else was given for it.</summary>
    public bool maxedDuplicate;

    public PlayerPrizeReward() { }

    public PlayerPrizeReward(ServerObject? so, int quantity) => (serverObject, this.quantity) = (so, quantity);

    public static PlayerPrizeReward BuildPrize(string prizeId, int quantity) => new(DataStore.GetServerObjectById(prizeId), quantity);
}
