namespace Corvane;

/// <summary>For development: goes into the game by itself, gives an account that has nothing yet a bit of everything, and opens a view.</summary>
sealed class ViewStart(viewName view) : Component
{
    protected override void OnStart() => StartRoutine(Open());

    IEnumerator<Wait> Open()
    {
        while (!HeroManager.localHero.Exists() || ViewManager.instance.OrNone()?.CurrentView is null)
        {
            TakeOfferedName();
            yield return Wait.NextFrame;
        }
        ExampleAccount.Fill();
        ExampleSubjects.Open(view);
    }

    /// <summary>Whoever wants to look at a view has no time for the tutorial.</summary>
    static void TakeOfferedName()
    {
        if (App.Scenes.FindAll<StartPanelController>() is not [{ _nameSelectionPanel.IsActive: true, _confirmNameButton.IsInteractive: true } login]) return;
        PlayfabManager.Instance.SetTutorialCompleted();
        login.SubmitPlayerName();
    }
}
