using Corvane.UI;

/// <summary>
/// A place of the game where the player may watch a video for something. Whoever closes the video early gets nothing, and may watch the next one.
/// </summary>
public sealed class AdPlacement(string id, CVButton button, Action watched)
{
    /// <summary>The button opens as soon as there is a video. The game draws them itself, so that is at once.</summary>
    public void Load()
    {
        Log.Info("Ad Loaded: " + id);
        button.EnableButton();
    }

    public void Show()
    {
        button.DisableButton();
        Trailer.Play(isWatched =>
        {
            if (isWatched) watched();
            if (!button.IsGone) Load();
        });
    }
}
