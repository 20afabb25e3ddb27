/*
 * Using the pickup runs execute-only attributes on the spot and adds the others under an ID of
 * their own, by which a timer takes them off again after their duration.
 */
using System.Globalization;

/// <summary>Gives the hero attributes for a while, each for its own time.</summary>
public sealed class AttributePickupData : ConsumableItemData
{
    public List<AttributeSetup> attributes = [];

    public override void UsePickup()
    {
        base.UsePickup();
        foreach (var setup in attributes)
            if (setup.executeOnly) setup.attribute.ExecuteAttribute(this);
            else Give(setup);
    }

    static void Give(AttributeSetup setup)
    {
        // The timer below removes by this ID, so a second pickup of the kind outlasts the first.
        var id = AttributeManager.GetNewID().ToString(CultureInfo.InvariantCulture);
        AttributeManager.AddAttribute(new ActiveAttribute(setup.attribute, AttributeType.GAME_MODE, 1, id));
        IEnumeratorObject.Instance.PerformActionAfterDelay(() => AttributeManager.RemoveAttribute(id), setup.duration);
    }
}
