/// <summary>The hero's health.</summary>
public sealed class CurrentVitals(float currentHealth)
{
    public float currentHealth = currentHealth;
}
