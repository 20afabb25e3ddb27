/// <summary>A step of a reward track, with the class level or the trophies at which it is reached.</summary>
public class TimelinePrize : Corvane.PrizeBase
{
    public int CurrencyRequired;
}
