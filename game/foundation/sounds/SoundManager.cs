/// <summary>
/// Plays every sound of the game: those without a place from one source, whose volume and pitch are those of the latest; those of the world from a pool of
/// <see cref="EntityAudio"/>.
/// It also plays the music, and keeps the two volumes that the player sets.
/// </summary>
public sealed partial class SoundManager : Singleton<SoundManager>
{
    /// <summary>
    /// These enums are the keys of the tables below and of SoundTables; a key without an entry is
    /// silent.
    /// </summary>
    public enum UI_SOUNDS { BUTTON_TAP, SWAP, BUTTON_SLIDE }
    public enum INVENTORY_SOUND_NAME { PICKUP, FUSE, SELL, EQUIP, UNEQUIP, FULL, ITEM_INDENTIFIED }
    public enum BATTLE_SOUNDS { SHIELD_DAMAGE, SHIELD_BROKEN, HEALTH_DAMAGE, DEATH, CRITICAL_HIT, EXPLOSION, SHIELD_PICKUP_USED, HEALTH_PICKUP_USED }
    public enum MISC_SOUNDS { OUT_OF_ENERGY, COLLECTED_QUEST_ITEM }
    public enum REWARD_SOUNDS { COINS, DM, XP, CANNON, ARMOR, SHIELD, ENERGY, COMMON_LOOT, RARE_LOOT, EPIC_LOOT, LEGENDARY_LOOT }
    public enum ABILITY_SOUNDS { BOMB }

    /// <summary>How far the volume and pitch of varied sounds differ from play to play.</summary>
    public float randomVolume = 0.1f, randomPitch = 0.1f;

    public Template audioPrefab = EntityAudio.Template;

    /// <summary>The idle ones.</summary>
    public readonly List<EntityAudio> AudioPool = [];

    /// <summary>
    /// How many emitters CreatePool makes ahead. It is no upper limit, since GetPooledObject makes
    /// more when the pool is empty.
    /// </summary>
    public int poolSize = 20;

    /// <summary>
    /// Empty until OnCreated puts the dictionaries of SoundTables in their place. They are the same
    /// objects as in the definition, so a change to one shows in both.
    /// </summary>
    public Dictionary<UI_SOUNDS, SoundData> uiSounds = [];
    public Dictionary<INVENTORY_SOUND_NAME, SoundData> inventorySounds = [];
    public Dictionary<BATTLE_SOUNDS, SoundData> battleSounds = [];
    public Dictionary<MISC_SOUNDS, SoundData> miscSounds = [];
    public Dictionary<REWARD_SOUNDS, SoundData> rewardSounds = [];
    public Dictionary<ABILITY_SOUNDS, SoundData> abilitySounds = [];

    public SoundSource SFXsource = null!;

    /// <summary>
    /// Volume and pitch are set on the shared source and stay there, so they also hold for a later
    /// PlaySound that takes only a cue.
    /// </summary>
    public void PlaySound(Cue clip, bool hasRandomVolume, bool hasRandomPitch, float volume, float pitch)
    {
        SFXsource.Volume = Vary(volume, hasRandomVolume ? randomVolume : 0);
        SFXsource.Pitch = Vary(pitch, hasRandomPitch ? randomPitch : 0);
        SFXsource.Cue = clip;
        SFXsource.PlayOnce(clip);
    }

    /// <summary>
    /// Sets neither volume nor pitch, and so plays with what the last fuller call left on the
    /// source. Null is ignored.
    /// </summary>
    public void PlaySound(Cue? clip)
    {
        if (clip is not null) SFXsource.PlayOnce(clip);
    }

    public void PlaySound(SoundData data) => PlaySound(data, data.Pitch);

    /// <summary>
    /// The given pitch replaces that of the data and is not multiplied with it. Only the first cue
    /// is used, and data without one plays nothing.
    /// </summary>
    public void PlaySound(SoundData data, float pitch)
    {
        if (data.TryGetFirstClip(out var clip)) PlaySound(clip, hasRandomVolume: false, hasRandomPitch: false, data.Volume, pitch);
    }

    /// <summary>
    /// The enum type of the key chooses the overload and with it the table; PlayNamed does the
    /// rest.
    /// </summary>
    public void PlaySound(UI_SOUNDS key, bool hasRandomVolume, bool hasRandomPitch, float volume, float pitch) =>
        PlayNamed(uiSounds, key, hasRandomVolume, hasRandomPitch, volume, pitch);

    public void PlaySound(INVENTORY_SOUND_NAME key, bool hasRandomVolume, bool hasRandomPitch, float volume, float pitch) =>
        PlayNamed(inventorySounds, key, hasRandomVolume, hasRandomPitch, volume, pitch);

    public void PlaySound(INVENTORY_SOUND_NAME key) => PlaySound(key, hasRandomVolume: false, hasRandomPitch: false, volume: 1, pitch: 1);

    public void PlaySound(BATTLE_SOUNDS key, bool hasRandomVolume, bool hasRandomPitch, float volume, float pitch) =>
        PlayNamed(battleSounds, key, hasRandomVolume, hasRandomPitch, volume, pitch);

    public void PlaySound(MISC_SOUNDS key, bool hasRandomVolume, bool hasRandomPitch, float volume, float pitch) =>
        PlayNamed(miscSounds, key, hasRandomVolume, hasRandomPitch, volume, pitch);

    public void PlaySound(REWARD_SOUNDS key, bool hasRandomVolume, bool hasRandomPitch, float volume, float pitch) =>
        PlayNamed(rewardSounds, key, hasRandomVolume, hasRandomPitch, volume, pitch);

    public void PlaySound(ABILITY_SOUNDS key, bool hasRandomVolume, bool hasRandomPitch, float volume, float pitch) =>
        PlayNamed(abilitySounds, key, hasRandomVolume, hasRandomPitch, volume, pitch);

    /// <summary>Any of the sound's cues, at a point of the world.</summary>
    public void Play3DSound(SoundData data, Vector3 position)
    {
        // Checked before the pool is touched, so that a silent sound takes no emitter out of it.
        if (!data.TryGetFirstClip(out _)) return;
        var emitter = GetPooledObject();
        emitter.Initialise(data);
        // A newly made emitter stands at a height of 9999, so it gets its sound and its place
        // before it is activated.
        emitter.SetPositionRotation(position, Quaternion.Identity);
        emitter.Activate();
    }

    public void CreatePool()
    {
        for (var i = 0; i < poolSize; i++) AudioPool.Add(CreateEmitter());
    }

    /// <summary>The one that came back last, or a new one when all are busy.</summary>
    public EntityAudio GetPooledObject()
    {
        // The new emitter goes through the list, so both cases leave by the same lines and the
        // pool is empty again afterwards.
        if (AudioPool.Count == 0) AudioPool.Add(CreateEmitter());
        var emitter = AudioPool[^1];
        AudioPool.RemoveAt(AudioPool.Count - 1);
        return emitter;
    }

    /// <summary>
    /// The spread is the full width around the value: 0.1 gives a factor between 0.95 and 1.05. A
    /// spread of 0 returns the value unchanged and draws no random number.
    /// </summary>
    internal static float Vary(float value, float spread) => spread == 0 ? value : value * (1 + RandomHelper.GetInRange(-spread / 2, spread / 2));

    protected override void OnCreated()
    {
        base.OnCreated();
        // An object that is not the Instance stops here, so it adds no sources and takes over no
        // tables.
        if (Instance != this) return;
        SFXsource = Object.Add(new SoundSource());
        musicSource = Object.Add(new SoundSource { Group = SoundGroup.Music });
        // Each definition replaces all the tables and nothing is merged, so with several the last
        // one counts; with none the tables stay empty.
        foreach (var tables in App.Definitions.All<SoundTables>())
        {
            (uiSounds, inventorySounds, battleSounds) = (tables.uiSounds, tables.inventorySounds, tables.battleSounds);
            (miscSounds, rewardSounds, abilitySounds, musicTracks) = (tables.miscSounds, tables.rewardSounds, tables.abilitySounds, tables.musicTracks);
        }
    }

    protected override void OnStart()
    {
        // Needs the music source and tables from OnCreated. When the background track has no
        // songs, PlayMusic returns early and the DEFAULT mood is not set either.
        PlayMusic(MUSIC_TRACKS.BACKGROUND, AUDIO_SNAPSHOTS.DEFAULT, setContextualBackingTrack: true);
        // SetVolume also stores what it is given, so a missing preference is written as 1, which
        // is 0 decibels.
        SetVolume(MUSIC_VOL, App.Preferences.Number(MUSIC_VOL, missing: 1));
        SetVolume(SFX_VOL, App.Preferences.Number(SFX_VOL, missing: 1));
        CreatePool();
    }

    EntityAudio CreateEmitter() => audioPrefab.Create<EntityAudio>(new Vector3(0, 9999, 0), Quaternion.Identity, Object);

    /// <summary>
    /// The asked volume scales that of the data, so 0.5 in the data and 0.8 asked give 0.4 before
    /// variation. The pitch is used as given, without data.Pitch. A missing key or a sound without
    /// cues plays nothing.
    /// </summary>
    void PlayNamed<T>(Dictionary<T, SoundData> table, T key, bool hasRandomVolume, bool hasRandomPitch, float volume, float pitch) where T : struct, Enum
    {
        if (table.TryGetValue(key, out var data) && data.TryGetFirstClip(out var clip))
            PlaySound(clip, hasRandomVolume, hasRandomPitch, data.Volume * volume, pitch);
    }
}
