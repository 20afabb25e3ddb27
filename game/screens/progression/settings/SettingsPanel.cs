/*
 * Shows the settings for picture, sound and language and passes each change on to the manager that
 * keeps it. Build makes every row from Line: Choice turns it into a button that steps to the next
 * value, Volume puts a slider at its end. After each step UpdateDisplay reads the values back into
 * the labels, so the panel keeps no settings of its own. A change of language is only noted in
 * languageChanged, and goes to the player's profile when the panel closes.
 */
using Corvane.UI;

/// <summary>The picture, the sound and the language, over the world that shows what they do.</summary>
public sealed class SettingsPanel : UIPanel
{
    static readonly ViewPart Part = new(() => new SettingsPanel().Build(), viewName.settingsView);

    /// <summary>The account does not know yet which language the player has chosen.</summary>
    public static bool languageChanged;

    public readonly Label qualityLabel = Value(), resolutionLabel = Value(), fpsLabel = Value();

    readonly Label languageLabel = Value();

    public void OnQualitySettingButtonPress() => Change(settings => settings.ChangeQualitySetting());
    public void OnResolutionSettingButtonPress() => Change(settings => settings.ChangeResolutionSetting());
    public void OnTargetFramerateButtonPress() => Change(settings => settings.ChangeFrameRate());

    /// <summary>Back to play, whatever led here.</summary>
    public void ClosePanel() => ViewManager.instance.ChangeView(Game.CurrentGameMode.ToView());

    public void UpdateDisplay()
    {
        languageLabel.Text = CVLocalization.GetTranslation("LanguageName");
        // The language is written before this check, so it shows even without a settings manager.
        // The other three labels then keep the text they have.
        if (SettingsManager.Instance.OrNone() is not { } settings) return;
        (qualityLabel.Text, resolutionLabel.Text, fpsLabel.Text) =
            (CVLocalization.GetTranslation($"{settings.qualitySetting}"), settings.GetResolutionString(), $"{settings.targetFPS}");
    }

    /// <summary>
    /// Listens from creation to destruction and not just while open, so a language changed
    /// elsewhere is noted too, and sent the next time this panel closes.
    /// </summary>
    protected override void OnCreated() => App.Texts.LanguageChanged += OnLanguageChanged;
    protected override void OnDestroyed() => App.Texts.LanguageChanged -= OnLanguageChanged;

    protected override void OnPanelOpen()
    {
        base.OnPanelOpen();
        UpdateDisplay();
    }

    protected override void OnPanelClose()
    {
        base.OnPanelClose();
        // Waiting until the panel closes means that tapping through three languages sends one
        // update, with the last of them.
        if (!languageChanged) return;
        languageChanged = false;
        PlayfabManager.Instance.OrNone()?.SetProfileLanguage(App.Texts.Language);
    }

    SceneObject Build()
    {
        var language = Choice(Icons.Globe, "Language", languageLabel, TakeNextLanguage);
        // With a single language a tap would only lead back to the same one, so the row is hidden.
        language.IsActive = App.Texts.Languages.Count > 1;
        return Screens.Box(this, 1560,
            Parts.Row(Parts.BackArrow(), Parts.Words(nameof(viewName.settingsView), Style.Heading, weight: TypeWeight.Bold)),
            Parts.Row(Group("Picture", Choice(Icons.Picture, "Quality", qualityLabel, OnQualitySettingButtonPress),
                Choice(Icons.Pixels, "Sharpness", resolutionLabel, OnResolutionSettingButtonPress),
                Choice(Icons.Frames, "FramesPerSecond", fpsLabel, OnTargetFramerateButtonPress)).Wide(),
                Group("Sound", Volume("Music", SoundManager.MUSIC_VOL), Volume("SoundEffects", SoundManager.SFX_VOL), language).Wide()),
            Parts.Pair([.. GameSettingsData.Instance.links.Select(link => Link(link.Key, link.Value)),
                Parts.Button("RateGame", ShowInAppReview.ShowAppReview, icon: Icons.Star)]),
            Parts.Column(Parts.Button("BackToPlay", ClosePanel, isMain: true), DeleteAccount()));
    }

    /// <summary>Nobody shall hit it by mistake, or take it for a way back.</summary>
    static SceneObject DeleteAccount()
    {
        var link = Parts.Link(nameof(viewName.deleteAccountView), viewName.deleteAccountView);
        // Takes the look of a button off a ready-made link: no ground, no border, small quiet
        // words. The link must carry a Panel itself and have a Label below it.
        var (ground, words) = (link.Get<Panel>()!, link.GetBelow<Label>()!);
        (ground.Color, ground.LowerColor, ground.Border) = (Color.Clear, null, Color.Clear);
        (words.TypeSize, words.Weight, words.Color) = (Style.Small, TypeWeight.Medium, Style.Quiet);
        return new SceneObject("quiet", new Element { Size = new(0, Style.Tap), Flow = new Row { Along = Align.Middle } }).With(link);
    }

    void Change(Action<SettingsManager> change)
    {
        // The change comes first, or the labels would show the value from before the tap.
        change(SettingsManager.Instance);
        UpdateDisplay();
    }

    void TakeNextLanguage()
    {
        var all = App.Texts.Languages.ToList();
        // Steps round the list: with three languages, index 2 leads to 3 % 3 = 0. A language that
        // is not in the list has index -1 and leads to the first one. An empty list would divide
        // by zero, but the row is hidden then.
        App.Texts.Choose(all[(all.IndexOf(App.Texts.Language) + 1) % all.Count]);
        UpdateDisplay();
    }

    static SceneObject Link(string term, string address)
    {
        // The press itself does nothing here; the address goes to the component added below.
        var button = Parts.Button(term, () => { }, icon: Icons.Exit);
        button.Add(new ButtonToExternalLink { linkString = address });
        return button;
    }

    static void OnLanguageChanged() => languageChanged = true;

    static SceneObject Group(string term, params ReadOnlySpan<SceneObject> rows) =>
        Parts.Column(Parts.Words(term, Style.Small, Style.Accent, TypeWeight.Bold),
            new SceneObject("rows", new Element { FitsHeight = true, Flow = new Column { Gap = 10 } }).With(rows));

    /// <summary>A line that is tapped for the next value.</summary>
    static SceneObject Choice(Icon icon, string term, Label value, Action pressed)
    {
        // The button stays usable after a tap, so that the player can step through several values
        // in a row. It is added to the line itself, which makes the whole row the target.
        var button = new CVButton { disableAfterClick = false, scaleDownByPercent = 3 };
        button.Clicked.Bind(pressed);
        var line = Line(icon, term, value);
        line.Add(button);
        line.Add(new UIInteractionSoundPlayer());
        return line.With(new SceneObject("next", new ImageBox { Image = Icons.Next, Size = new(30), Color = Style.Accent }));
    }

    /// <summary>
    /// Only the exact term "Music" gets the note; any other term gets the speaker.
    /// </summary>
    static SceneObject Volume(string term, string mixerString) =>
        Line(term == "Music" ? Icons.Note : Icons.Speaker, term, new Slider { Size = new(360, 56), Color = Style.Accent, Ground = Style.Line },
            new AudioSlider { mixerString = mixerString });

    static SceneObject Line(Icon icon, string term, Element value, params ReadOnlySpan<Component> parts)
    {
        // The extra parts join the object of the value, so an AudioSlider sits on the same object
        // as its Slider.
        var end = new SceneObject("value", value);
        foreach (var part in parts) end.Add(part);
        return new SceneObject(term,
            new Panel { Size = new(0, 80), Color = Style.Ground.WithAlpha(0.6f), Corner = Style.Corner, Border = Style.Line,
            Flow = new Row { Gap = 20, Padding = new(28, 0) } }).With(
            new SceneObject("sign", new ImageBox { Image = icon, Size = new(34), Color = Style.Quiet }), Parts.Words(term, weight: TypeWeight.SemiBold),
            new SceneObject("room", new Element { Share = 1 }), end);
    }

    /// <summary>
    /// Makes a new label on each call, as every row needs its own. It is static because field
    /// initialisers use it.
    /// </summary>
    static Label Value() => new() { TypeSize = Style.Body, Weight = TypeWeight.Bold, FitsWidth = true, Size = new(0, 40) };
}
