namespace Corvane.Server.Contract;

/// <summary>What game and server alike expect of the name that others see.</summary>
public static class DisplayName
{
    /// <summary>Korean has letters that show nothing.</summary>
    const string Blanks = "\u115F\u1160\u3164\uFFA0";

    public static bool HasOnlyLettersAndDigits(string name) => name.All(letter => char.IsLetterOrDigit(letter) && !Blanks.Contains(letter));
}
