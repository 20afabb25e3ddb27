/*
 * Holds, as a definition, one dictionary for each key enum of SoundManager, which takes them over
 * when it is created; the types must therefore match its own fields.
 */
using static SoundManager;

/// <summary>The sounds that code asks for by name.</summary>
public sealed class SoundTables : Definition
{
    public Dictionary<UI_SOUNDS, SoundData> uiSounds = [];
    public Dictionary<INVENTORY_SOUND_NAME, SoundData> inventorySounds = [];
    public Dictionary<BATTLE_SOUNDS, SoundData> battleSounds = [];
    public Dictionary<MISC_SOUNDS, SoundData> miscSounds = [];
    public Dictionary<REWARD_SOUNDS, SoundData> rewardSounds = [];
    public Dictionary<ABILITY_SOUNDS, SoundData> abilitySounds = [];
    public Dictionary<MUSIC_TRACKS, SoundData> musicTracks = [];
}
