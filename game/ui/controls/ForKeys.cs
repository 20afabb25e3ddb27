/// <summary>Lets a part be seen only by whoever plays with keys.</summary>
sealed class ForKeys : Component
{
    protected override void OnFrame() => Get<Element>()!.Opacity = App.Touches.AreByKeys ? 1 : 0;
}
