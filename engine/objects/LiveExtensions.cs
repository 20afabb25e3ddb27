using System.Diagnostics.CodeAnalysis;

namespace Corvane.Engine;

/// <summary>The one way to ask whether a reference, also one through an interface, still leads to something.</summary>
public static class LiveExtensions
{
    public static bool Exists([NotNullWhen(true)] this ILive? thing) => thing is { IsGone: false };

    /// <summary>The thing itself, or nothing once it is gone: <c>target.OrNone()?.TakeDamage(hit)</c>.</summary>
    public static T? OrNone<T>(this T? thing) where T : class, ILive => thing is { IsGone: false } ? thing : null;
}
