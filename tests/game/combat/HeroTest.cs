namespace Corvane.Tests;

/// <summary>A field with the hero of this device on it, set up as in the game but without a login and without a room.</summary>
public abstract class HeroTest : CombatTest
{
    protected HeroTest()
    {
        App.Load(typeof(HeroUnit).Assembly);
        DataStore.Initialise();
        Game.SetCurrentGameMode(GameMode.FreeRoam);
        PhotonManager.PHOTON_ROOM_TYPE = PhotonRoomType.SOLO;
        PlayfabManager.InventoryItems = [];
        Put("ground", default, GroundPlate.Round(100));
        Put("balance", default, new GameBalancer());
        Heroes = Put("heroes", default, new HeroManager()).Get<HeroManager>()!;
        Player = PhotonPlayerManager.SpawnAlone(PhotonPlayerManager.Template, default);
        Step();
    }

    protected HeroManager Heroes { get; }
    protected PhotonPlayerManager Player { get; private set; }
    protected HeroUnit Hero => Player.heroUnit;

    /// <summary>What a room switch or a lost connection does: the player's object goes, and another one comes.</summary>
    protected void ComeAgain(bool isStranded = false)
    {
        var former = new StrandedHero(Hero);
        Player.Object.Destroy();
        Player = PhotonPlayerManager.SpawnAlone(PhotonPlayerManager.Template, default);
        if (isStranded) former.HandOver(Hero);
        Step();
    }

    /// <summary>Sets a stat of the hero as if its class gave it.</summary>
    protected void Give(ModifierStatType type, float value)
    {
        Hero.heroStats!.scaledHeroBaseStats.scaledBaseDictionary[type] = value;
        Hero.heroStats.SetHeroStats();
    }
}
