namespace Corvane.Server.Contract;

/// <summary>A networked object: the template it is made from, where it was created, and the last state its owner has sent, if any.</summary>
public sealed record ObjectState(int Id, string Template, float X, float Y, float Z, byte[]? Stream)
{
    /// <summary>The id of a player's object. The owner gives it, so that its own copy need not wait for the server.</summary>
    public static int IdOf(int player, int index) => player * RealtimeLimits.ObjectsPerPlayer + index;

    public static int OwnerOf(int id) => id / RealtimeLimits.ObjectsPerPlayer;
}
