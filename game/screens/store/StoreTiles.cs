/// <summary>The tile for each kind of thing that the stores sell, by the tag that it has in the catalogue.</summary>
static class StoreTiles
{
    public static readonly Dictionary<string, Template> ByKind = new()
    {
        ["single_item"] = SingleItemModule.Template,
        ["bundle"] = ChestModule.Template,
        ["coin_pack"] = SingleBundleModule.Template,
        ["gem_pack"] = SingleBundleModule.Template,
        ["energy_pack"] = SingleBundleModule.Template,
        ["loot_bot"] = SingleBundleModule.Template,
        ["vehicle"] = VehicleModule.Template,
        ["premium"] = PremiumModule.Template,
    };
}
