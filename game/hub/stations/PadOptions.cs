/// <summary>What a pad for vehicles offers: another one, a charge, and to skip the wait. The buttons come and go together.</summary>
public sealed class PadOptions : Component
{
    public required SceneObject switchButton, chargeButton, skipButton;

    public void EnableOptions(bool enable) => switchButton.IsActive = chargeButton.IsActive = skipButton.IsActive = enable;
}
