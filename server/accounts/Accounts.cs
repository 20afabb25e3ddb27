using System.Security.Cryptography;
using System.Text;
using Corvane.Server.Contract;

namespace Corvane.Server;

/// <summary>
/// Who plays. An account is found by the identifier of its device, which is its only secret: just the hash is kept,
/// and after the login a ticket takes its place.
/// </summary>
public sealed class Accounts(Database database, GameContent content, Tickets tickets, TimeProvider clock)
{
    public LoggedIn LogIn(LogIn login)
    {
        if (login.CustomId.Length is < 16 or > 128)
            throw new RefusedException(ErrorCode.InvalidRequest, "A device identifier has 16 to 128 characters.");
        var device = Hash(login.CustomId);
        var (id, isBanned) = database.Read(records => Find(records, device));
        if (id is null && !login.CreateAccount)
            throw new RefusedException(ErrorCode.AccountNotFound, "There is no account for this device.");
        if (isBanned)
            throw new RefusedException(ErrorCode.AccountBanned, "This account is banned.");
        id ??= database.Write(records => Find(records, device).Id ?? Create(records, device));
        return new LoggedIn(id, tickets.Issue(id));
    }

    public bool IsBanned(string playerId) =>
        database.Read(records => records.Number($"select banned from accounts where id = {playerId}")) is not 0;

    public string? NameOf(string playerId) => database.Read(records => records.Text($"select display_name from accounts where id = {playerId}"));

    public HashSet<string> Banned() => [.. database.Read(records => records.List($"select id from accounts where banned", row => row.GetString(0)))];

    /// <summary>
    /// Bans an account or lets it play again. The operator names it by its id, its display name, or the number that a banned player is shown, which begins the
    /// hash of its device identifier.
    /// </summary>
    public static bool SetBanned(Database database, string name, bool isBanned)
    {
        var player = database.Write(records => records.Text($"""
            update accounts set banned = {isBanned}
            where id = {name} or name_key = {NameKey(name)} or hex(substr(device, 1, 8)) = {name.ToUpperInvariant()}
            returning id
            """));
        return player is not null;
    }

    public void Delete(Call call)
    {
        call.Records.Execute($"delete from accounts where id = {call.PlayerId}");
        tickets.Revoke(call.PlayerId);
    }

    public static Profile Profile(Call call) =>
        new(call.PlayerId, call.Records.Text($"select display_name from accounts where id = {call.PlayerId}"));

    public AcceptedName SetDisplayName(Call call, string name)
    {
        var key = NameKey(name);
        if (name.Length is < 6 or > 14 || !name.All(char.IsLetterOrDigit))
            throw new RefusedException(ErrorCode.NameRefused, "Must be between 6-14 characters");
        if (content.RefusedNames.Any(word => key.Contains(NameKey(word))))
            throw new RefusedException(ErrorCode.NameRefused, "Username not available");
        if (call.Records.Number($"select 1 from accounts where name_key = {key} and id <> {call.PlayerId}") is not null)
            throw new RefusedException(ErrorCode.NameTaken, "Username not available");
        call.Records.Execute($"update accounts set display_name = {name}, name_key = {key} where id = {call.PlayerId}");
        return new AcceptedName(name);
    }

    public static void SetLanguage(Call call, string language)
    {
        if (language.Length > 35)
            throw new RefusedException(ErrorCode.InvalidRequest, "That is no language code.");
        call.Records.Execute($"update accounts set language = {language} where id = {call.PlayerId}");
    }

    static (string? Id, bool IsBanned) Find(Transaction records, byte[] device) => records.First(
        $"select id, banned from accounts where device = {device}", row => (row.GetString(0), row.GetBoolean(1)));

    string Create(Transaction records, byte[] device)
    {
        var id = Convert.ToHexString(RandomNumberGenerator.GetBytes(8));
        var now = clock.GetUtcNow().ToUnixTimeMilliseconds();
        records.Execute($"insert into accounts (id, device, created, energy_since) values ({id}, {device}, {now}, {now})");
        foreach (var (code, amount) in content.NewAccount.Balances)
            records.Execute($"insert into balances (player, currency, amount) values ({id}, {code}, {amount})");
        return id;
    }

    static byte[] Hash(string device) => SHA256.HashData(Encoding.UTF8.GetBytes(device));

    /// <summary>Two names that differ only in the case or width of their letters are the same name.</summary>
    static string NameKey(string name) => name.Normalize(NormalizationForm.FormKC).ToUpperInvariant();
}
