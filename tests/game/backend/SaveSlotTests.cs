/*
 * Checks that a SaveSlot writes its record and gives the prizes together or not at all. The slot
 * reads the field text whenever it builds its record, so the tests switch between "open" and
 * "taken" and then compare Stored and Owned with the answers in heard. The constructor first
 * pushes "open" to the server and drops the requests noted so far.
 */
using Corvane.Server.Contract;

namespace Corvane.Tests;

/// <summary>Records that give prizes, against the real server.</summary>
public sealed class SaveSlotTests : BackendTest
{
    const string Key = UserDataKeys.QuestData;

    readonly SaveSlot slot;
    readonly List<bool> heard = [];
    string text = "open";

    public SaveSlotTests()
    {
        slot = new SaveSlot(() => new() { [Key] = text });
        StartGame();
        slot.HasToRead();
        slot.ForcePush();
        App.RunFrame(0.01f);
        TakeSent();
    }

    /// <summary>
    /// The mark is set before the claim, so that the record sent with the prizes already says
    /// "taken"; a refusal sets it back.
    /// </summary>
    void Claim(params Prize[] prizes)
    {
        text = "taken";
        slot.Claim(prizes, isGranted =>
        {
            heard.Add(isGranted);
            if (!isGranted) text = "open";
        });
    }

    static void Wait(float seconds)
    {
        for (var time = 0f; time < seconds; time += 0.1f) App.RunFrame(0.1f);
    }

    /// <summary>
    /// Reads the server's copy within one frame, and gives an empty text if no answer has come by
    /// then.
    /// </summary>
    static string Stored()
    {
        var stored = "";
        Gateway.GetUserData([Key], slots => stored = slots[Key].Value);
        App.RunFrame(0.01f);
        return stored;
    }

    static (int Coins, int? Bots) Owned() =>
        (InventoryOnServer().Balances["CO"], InventoryOnServer().Items.Find(item => item.ItemId == "rare_lootbot")?.RemainingUses);

    /// <summary>
    /// The first exchange is done but not answered, so the slot has to ask again. With 500 coins at
    /// the start, 600 and two bots show that the repeat gave nothing more.
    /// </summary>
    [Fact]
    public void Prizes_come_once_with_the_record_that_gives_them_also_when_the_answer_is_lost()
    {
        Unanswered.Add("exchange");
        Claim(Prize.BuildPrize("CO", 100), Prize.BuildPrize("rare_lootbot", 2));
        App.RunFrame(0.01f);
        Unanswered.Clear();
        Assert.Empty(heard);
        Wait(3);
        Assert.Equal([true], heard);
        Assert.Equal(("taken", (600, 2)), (Stored(), Owned()));
        Assert.Equal((600, true), (Currency.LocalCoins, PlayfabManager.HasItem("rare_lootbot")));
    }

    /// <summary>
    /// One prize that is refused takes the other with it: the 100 coins do not come either.
    /// </summary>
    [Fact]
    public void Nothing_is_written_of_a_claim_that_did_not_happen()
    {
        Claim(Prize.BuildPrize("premiumpass_01", 1), Prize.BuildPrize("CO", 100));
        App.RunFrame(0.01f);
        Assert.Equal([false], heard);
        Assert.Equal(("open", (500, null)), (Stored(), Owned()));

        // The game ends while the server is away: the mark must not get there without the prize.
        Failing.Add("exchange");
        Claim(Prize.BuildPrize("CO", 100));
        App.RunFrame(0.01f);
        // The text already says "taken" while the claim is undecided, so an ordinary push now has
        // to hold it back.
        slot.IsDirty = true;
        slot.Push();
        Wait(1);
        Assert.Equal(("open", 500), (Stored(), Owned().Coins));

        Failing.Clear();
        Wait(3);
        Assert.Equal([false, true], heard);
        Assert.Equal(("taken", 600, false), (Stored(), Owned().Coins, slot.IsDirty));
    }
}
