using System.Runtime.InteropServices;
using System.Security.Cryptography;

namespace Corvane.Extensions;

/// <summary>Lists and chance.</summary>
public static class Lists
{
    /// <summary>Puts a list into an order that nobody can foresee, also not by the seed of the program.</summary>
    public static void Shuffle<T>(this List<T> list) => RandomNumberGenerator.Shuffle(CollectionsMarshal.AsSpan(list));
}
