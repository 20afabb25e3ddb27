/// <summary>How a duel has ended: who fought, and what each had left.</summary>
public sealed record PVPResult(PhotonPlayerManager player1, PhotonPlayerManager player2, int player1Lives, int player2Lives)
{
    public PhotonPlayerManager Winner() => player1Lives <= 0 ? player2 : player1;
    public PhotonPlayerManager Loser() => player1Lives <= 0 ? player1 : player2;
}
