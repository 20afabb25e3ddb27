/// <summary>A robot that wants nothing from anybody. Now and then it says something all the same.</summary>
public sealed class NPCBot : Component
{
    const float SecondsBetweenLines = 15, SecondsPerLine = 5;

    public NPCText npcText = null!;

    /// <summary>The terms of its lines.</summary>
    public string[] dialogueList = [];

    protected override void OnStart() => StartRoutine(Chat());

    IEnumerator<Wait> Chat()
    {
        while (true)
        {
            yield return Wait.RealSeconds(SecondsBetweenLines);
            // Nobody interrupts the guide of a newcomer.
            if (OnboardingManager.Instance.OrNone()?.tutorialController.Exists() == true) continue;
            npcText.DisplayText(CVLocalization.GetTranslation(dialogueList[App.Chance.Whole(0, dialogueList.Length)]), SecondsPerLine);
        }
    }
}
