namespace Corvane.Engine;

/// <summary>A note of a song: when it begins, in samples, and how it sounds on both sides.</summary>
sealed record SongNote(int Start, int Part, float[] Samples, float Left, float Right);
