/// <summary>The page of a tab. All but the first stand switched off in their screen.</summary>
public class TabContent : Component
{
    /// <summary>Not switched on and off: whoever derives from it does what is needed.</summary>
    public bool fakeContent;

    public virtual void Show() => Switch(true);
    public virtual void Hide() => Switch(false);

    void Switch(bool isOn)
    {
        if (!fakeContent) Object.IsActive = isOn;
    }
}
