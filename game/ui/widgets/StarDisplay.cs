/*
 * Builds a row of stars and shows a rank on it, at once or star by star. Build fills four lists in
 * step, so one index finds the filled star, outline, holder and glow of the same place. The Setup
 * methods only show a state, while AnimateDisplay cleans the row, shows the old rank and then
 * flies in the stars up to the new one. Clean and PulseStarAtIndex go through Calm, which ends
 * running tweens and restores the normal look.
 */
using Corvane.UI;

/// <summary>
/// A rank as a row of stars: those that one has, the outlines of those within reach, and how many there are at all. New ones fly in. It goes by real time.
/// </summary>
public sealed class StarDisplay : Component
{
    const float SpinTime = 0.5f, FlightTime = 0.2f, SecondsToFinal = 0.1f, PulseTime = 1;

    /// <summary>All by the position of the star.</summary>
    public readonly List<ImageBox> starList = [], starUnlockedList = [];

    /// <summary>
    /// The holders carry all layers of a star; the glows in fxList light up when theirs lands.
    /// </summary>
    public readonly List<SceneObject> starObjectList = [], fxList = [];
    public SoundData? flyInSFX, hitSFX, finalSFX;
    public Vector3 startScale = new(4);
    /// <summary>
    /// Rest after the last sound of a star. With the default each star takes 0.2 + 0.1 + 1 = 1.3
    /// seconds.
    /// </summary>
    public float timeBetweenStars = 1;

    /// <summary>A row of so many stars.</summary>
    public static SceneObject Build(int count, float size, out StarDisplay stars)
    {
        stars = new StarDisplay { flyInSFX = App.Definitions.Find<SoundData>("star_flies"), hitSFX = App.Definitions.Find<SoundData>("star_lands"),
            finalSFX = App.Definitions.Find<SoundData>("star_shines") };
        var row = new SceneObject("stars", new Element { Size = new(0, size), FitsWidth = true, Flow = new Row { Gap = size * 0.16f } }, stars);
        for (var i = 0; i < count; i++)
        {
            var outline = new ImageBox { Spot = Spot.All, Image = Icons.Star, Color = Style.Quiet.WithAlpha(0.5f) };
            var star = new ImageBox { Spot = Spot.All, Image = Icons.Star };
            var glow = new Panel { Spot = Spot.All, Size = new(size * 0.1f), Corner = size, Color = Color.Clear, Shadow = Style.Legendary.WithAlpha(0.8f),
                ShadowSize = size * 0.5f, TakesTouch = false };
            var shine = new SceneObject("shine", glow) { IsActive = false };
            var socket = new ImageBox { Spot = Spot.All, Image = Icons.Star, Color = Style.Quiet.WithAlpha(0.16f) };
            var holder = new SceneObject("star", new Element { Size = new(size) })
                .With(new SceneObject("socket", socket), shine, new SceneObject("outline", outline), new SceneObject("filled", star));
            stars.starList.Add(star);
            stars.starUnlockedList.Add(outline);
            stars.starObjectList.Add(holder);
            stars.fxList.Add(shine);
            row.With(holder);
        }
        return row;
    }

    /// <summary>
    /// Switches the filled stars only; holders and outlines stay as they were.
    /// </summary>
    public void Setup(int numberToDisplay)
    {
        for (var i = 0; i < starList.Count; i++) starList[i].Object.IsActive = i < numberToDisplay;
    }

    /// <summary>
    /// Setup(2, 3, 5) on a row of 6 fills the first two, outlines the first three, keeps five
    /// holders and hides the sixth.
    /// </summary>
    public void Setup(int numberToDisplay, int currentMax, int totalMax)
    {
        for (var i = 0; i < starObjectList.Count; i++)
        {
            starObjectList[i].IsActive = i < totalMax;
            starUnlockedList[i].Object.IsActive = i < currentMax;
            starList[i].Object.IsActive = i < numberToDisplay;
            if (i < numberToDisplay) starList[i].Color = Style.Legendary;
        }
    }

    /// <summary>
    /// Equal ranks leave the row untouched. A lower endRank still cleans it and shows startRank,
    /// but nothing flies in.
    /// </summary>
    public void AnimateDisplayButton(int startRank, int endRank, float startDelay)
    {
        if (startRank != endRank) StartRoutine(AnimateDisplay(startRank, endRank, startDelay));
    }

    public IEnumerator<Wait> AnimateDisplay(int startRank, int endRank, float startDelay)
    {
        // Has to come before Setup, because it hides the filled stars that Setup then shows again.
        Clean();
        Setup(startRank);
        yield return Wait.RealSeconds(startDelay);
        // From rank 1 to 3 the stars at 1 and 2 fly in. A rank beyond the row ends at its last
        // star.
        for (var i = startRank; i < Math.Min(endRank, starList.Count); i++)
        {
            var star = starList[i].Place;
            star.Object.IsActive = true;
            star.LocalScale = startScale;
            // The spin outlasts the flight, so a star still turns when it lands; the end sets the
            // rotation exactly upright.
            star.TurnBy(new(0, 0, 360), SpinTime).RealTime().Then(() => star.LocalRotation = Quaternion.Identity);
            star.ScaleTo(1, FlightTime).RealTime();
            flyInSFX?.PlaySound();
            yield return Wait.RealSeconds(FlightTime);
            if (i < fxList.Count) fxList[i].IsActive = true;
            hitSFX?.PlaySound();
            yield return Wait.RealSeconds(SecondsToFinal);
            finalSFX?.PlaySound();
            yield return Wait.RealSeconds(timeBetweenStars);
        }
    }

    /// <summary>Lets a star come and go without end: the one that could be won.</summary>
    public void PulseStarAtIndex(int index)
    {
        var star = starList[index];
        // Without this a second call would add a fade to the one still running, and start from a
        // half-faded star.
        Calm(star);
        star.Object.IsActive = true;
        star.FadeTo(0, PulseTime).BackAndForth().RealTime();
    }

    public void Clean()
    {
        foreach (var star in starList)
        {
            Calm(star);
            star.Object.IsActive = false;
        }
        foreach (var shine in fxList) shine.IsActive = false;
    }

    static void Calm(ImageBox star)
    {
        // Tweens stop first, or one still running would change the values set next.
        star.Object.StopTweens();
        (star.Opacity, star.Color, star.Place.LocalRotation, star.Place.LocalScale) = (1, Style.Legendary, Quaternion.Identity, Vector3.One);
    }
}
