/// <summary>Lets a control be seen only by whoever plays with fingers. Its key goes on pressing it; the mouse does not find it.</summary>
sealed class ForFingers : Component
{
    const float FadeTime = 0.25f;

    bool isAway;

    protected override void OnFrame()
    {
        if (isAway == App.Touches.AreByKeys) return;
        isAway = !isAway;
        var control = Get<Element>()!;
        control.IsForFingers = isAway;
        control.StopTweens();
        control.FadeTo(isAway ? 0 : 1, FadeTime).RealTime();
    }
}
