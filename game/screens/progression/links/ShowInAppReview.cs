/// <summary>Lets the player rate the game whenever it likes.</summary>
public static class ShowInAppReview
{
    public static void ShowAppReview() => InAppReviewProvider.Instance.ForceStartDisplayReview();
}
