using System.Security.Cryptography;
using System.Text;
using Corvane.Server.Contract;

namespace Corvane.Server;

/// <summary>
/// Who plays. An account is found by the identifier of its device, which is its only secret: just the hash is kept,
/// and after the login a ticket takes its place.
/// </summary>
public sealed class Accounts(Database database, GameContent content, Tickets tickets, TimeProvider clock, ServerSettings settings)
{
    public LoggedIn LogIn(LogIn login)
    {
        if (login.CustomId.Length is < 16 or > 128)
            throw new RefusedException(ErrorCode.InvalidRequest, "A device identifier has 16 to 128 characters.");
        var device = Hash(login.CustomId);
        var (id, isBanned) = database.Read(records => Find(records, device));
        // What a game has in play that goes on belongs to an account that was deleted, and must not fill another.
        if (id is null && (login.GoesOn || !login.CreateAccount))
            throw new RefusedException(ErrorCode.AccountNotFound, "There is no account for this device.");
        if (isBanned)
            throw new RefusedException(ErrorCode.AccountBanned, "This account is banned.");
        // Together, so that no older game gets its ticket after the newest has begun.
        return database.Write(records =>
        {
            id ??= Find(records, device).Id ?? Create(records, device);
            // Games from before that do not name one. They learn from their version that they are too old.
            if (login.CheckIn is not null)
                CheckIn(records, id, login.CheckIn, login.GoesOn);
            return new LoggedIn(id, tickets.Issue(id), HasOperator: settings.EndsWhenAloneFor is null);
        });
    }

    public bool IsBarred(string playerId) => Barred([playerId]).Count > 0;

    /// <summary>Those who may not play: their accounts are banned or deleted.</summary>
    public List<string> Barred(IEnumerable<string> players) =>
        database.Read(records => players.Where(id => records.Number($"select banned from accounts where id = {id}") is not 0).ToList());

    public string? NameOf(string playerId) => database.Read(records => records.Text($"select display_name from accounts where id = {playerId}"));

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
        if (name.Length is < 6 or > 14)
            throw new RefusedException(ErrorCode.NameRefused, "Must be between 6-14 characters");
        if (!DisplayName.HasOnlyLettersAndDigits(name))
            throw new RefusedException(ErrorCode.NameRefused, "Cannot use symbols");
        if (MixesAlphabets(name))
            throw new RefusedException(ErrorCode.NameRefused, "Cannot mix alphabets");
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

    void CheckIn(Transaction records, string id, string checkIn, bool goesOn)
    {
        if (checkIn.Length is 0 or > 64)
            throw new RefusedException(ErrorCode.InvalidRequest, "A check-in is named by 1 to 64 characters.");
        var newest = records.Text($"select check_in from accounts where id = {id}");
        if (newest == checkIn)
            return;
        if (goesOn && newest is not null)
            throw new RefusedException(ErrorCode.PlayedElsewhere, "This account is played elsewhere.");
        records.Execute($"update accounts set check_in = {checkIn} where id = {id}");
        tickets.Revoke(id);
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

    /// <summary>Letters of one alphabet look like those of another, and so would two names.</summary>
    static bool MixesAlphabets(string name) => name.Normalize(NormalizationForm.FormKC).Where(char.IsLetter).Select(Alphabet).Distinct().Count() > 1;

    /// <summary>
    /// Tells alphabets apart by where their letters stand. Some stand in several places. Chinese, Japanese and Korean are written together, and count as one.
    /// </summary>
    static int Alphabet(char letter) => letter switch
    {
        < '\u0370' or (>= '\u1E00' and < '\u1F00') or (>= '\uA720' and < '\uA800') => 0, // Latin
        < '\u0400' or (>= '\u1F00' and < '\u2000') => 1, // Greek
        < '\u0530' => 2, // Cyrillic
        >= '\u0600' and < '\u0900' => 3, // Arabic
        (>= '\u10A0' and < '\u1100') or (>= '\u1C90' and < '\u1CC0') => 4, // Georgian
        (>= '\u1200' and < '\u13A0') or (>= '\u2D80' and < '\u2DE0') or (>= '\uAB00' and < '\uAB30') => 5, // Ethiopic
        (>= '\u13A0' and < '\u1400') or (>= '\uAB70' and < '\uABC0') => 6, // Cherokee
        (>= '\u1400' and < '\u1680') or (>= '\u18B0' and < '\u1900') => 7, // Canadian
        (>= '\u1100' and < '\u1200') or >= '\u2E80' => 8,
        _ => letter & 0xFF00,
    };

    static byte[] Hash(string device) => SHA256.HashData(Encoding.UTF8.GetBytes(device));

    /// <summary>Two names that differ only in the case or width of their letters are the same name.</summary>
    static string NameKey(string name) => name.Normalize(NormalizationForm.FormKC).ToUpperInvariant();
}
