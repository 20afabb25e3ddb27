namespace Corvane;

/// <summary>The currencies. A member's name is the currency's code everywhere.</summary>
public enum PlayFabVirtualCurrency
{
    None = 0,

    /// <summary>Coins.</summary>
    CO = 1,

    /// <summary>Gems.</summary>
    SD = 2,

    /// <summary>Marks a price in real money; nobody has a balance of it.</summary>
    RM = 3,

    /// <summary>Energy, which refills by itself.</summary>
    EN = 4,

    /// <summary>Trophies.</summary>
    TR = 5,

    /// <summary>Moonstones.</summary>
    MS = 6,

    /// <summary>Star dust.</summary>
    DU = 7,
}
