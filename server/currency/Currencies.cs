using Corvane.Server.Contract;

namespace Corvane.Server;

/// <summary>What players have of each currency. Energy refills with time: its balance is brought up to date whenever somebody looks.</summary>
public static class Currencies
{
    public const string RealMoney = nameof(PlayFabVirtualCurrency.RM);
    public const string Energy = nameof(PlayFabVirtualCurrency.EN);
    public const string Trophies = nameof(PlayFabVirtualCurrency.TR);

    const int EnergyMaximum = 60;
    const long RechargeMilliseconds = 216_000;

    /// <summary>The currencies of which everybody has a balance.</summary>
    public static IReadOnlyList<string> Codes { get; } =
        [nameof(PlayFabVirtualCurrency.CO), nameof(PlayFabVirtualCurrency.SD), Energy, Trophies, nameof(PlayFabVirtualCurrency.MS)];

    /// <summary>The code itself, when there are balances of it.</summary>
    public static string Known(string code) =>
        Codes.Contains(code) ? code : throw new RefusedException(ErrorCode.InvalidRequest, $"There is no balance of \"{code}\".");

    public static int Balance(Call call, string code)
    {
        var stored = (int)call.Records.Number($"select amount from balances where player = {call.PlayerId} and currency = {code}")!;
        return code == Energy ? stored + Recharged(call, stored).Points : stored;
    }

    public static Dictionary<string, int> Balances(Call call) => Codes.ToDictionary(code => code, code => Balance(call, code));

    /// <summary>Adds an amount, or takes it when it is negative. A balance never falls below 0.</summary>
    public static int Change(Call call, string code, long amount)
    {
        var balance = Balance(call, code);
        var changed = (int)Math.Clamp(balance + amount, 0, int.MaxValue);
        if (code == Energy)
            KeepPhase(call, balance);
        call.Records.Execute($"update balances set amount = {changed} where player = {call.PlayerId} and currency = {code}");
        return changed;
    }

    /// <summary>Takes an amount when there is enough, else nothing.</summary>
    public static bool TrySpend(Call call, string code, int amount)
    {
        if (Balance(call, code) < amount)
            return false;
        Change(call, code, -amount);
        return true;
    }

    public static Recharge EnergyRecharge(Call call)
    {
        var stored = (int)call.Records.Number($"select amount from balances where player = {call.PlayerId} and currency = {Energy}")!;
        var (points, since) = Recharged(call, stored);
        var waited = stored + points < EnergyMaximum ? call.NowMilliseconds - since : 0;
        return new Recharge((int)Math.Ceiling((RechargeMilliseconds - waited) / 1000.0), EnergyMaximum);
    }

    /// <summary>The points that came back since the stored balance was true, and when the last of them did.</summary>
    static (int Points, long Since) Recharged(Call call, int stored)
    {
        var since = (long)call.Records.Number($"select energy_since from accounts where id = {call.PlayerId}")!;
        // A clock that was ahead has left a time that is still to come.
        if (since > call.NowMilliseconds)
            since = 0;
        var points = (int)Math.Clamp((call.NowMilliseconds - since) / RechargeMilliseconds, 0, Math.Max(0, EnergyMaximum - stored));
        return (points, since + points * RechargeMilliseconds);
    }

    /// <summary>A point under way goes on counting through a change; from a full balance the count starts with the change.</summary>
    static void KeepPhase(Call call, int balance)
    {
        var stored = (int)call.Records.Number($"select amount from balances where player = {call.PlayerId} and currency = {Energy}")!;
        var since = balance >= EnergyMaximum ? call.NowMilliseconds : Recharged(call, stored).Since;
        call.Records.Execute($"update accounts set energy_since = {since} where id = {call.PlayerId}");
    }
}
