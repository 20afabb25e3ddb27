/// <summary>The hero's health. It is kept when the connection drops, and given to the hero that stands up after it.</summary>
public sealed class CurrentVitals(float currentHealth)
{
    public float currentHealth = currentHealth;
}
