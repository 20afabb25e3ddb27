/// <summary>Takes a sign of the world away while it would lie under the controls, where it is hard to read and makes them hard to see.</summary>
sealed class ClearOfControls : Component
{
    const float FadeTime = 0.15f;

    bool isAway;

    protected override void OnLateFrame()
    {
        var sign = Get<Element>()!;
        var isCovered = ControlLayout.Instance.OrNone()?.Covers(sign.CanvasArea) == true;
        if (isAway == isCovered) return;
        isAway = isCovered;
        sign.StopTweens();
        sign.FadeTo(isAway ? 0 : 1, FadeTime);
    }
}
