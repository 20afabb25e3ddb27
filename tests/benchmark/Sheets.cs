/*
 * Brings up as much of the game as the balancing sheets need, then computes and prints them, first
 * those for items and then those for vehicles. Both Print methods call UpdateValues before they
 * read anything, since it returns nothing and the results are read off the sheet itself.
 */
namespace Corvane.Benchmark;

/// <summary>Computes the developers' sheets of <c>content/Balancing/sheets.json</c> and prints them.</summary>
static class Sheets
{
    public static void Run()
    {
        App.Start(new AppOptions());
        App.Load(typeof(GameBalancer).Assembly);
        DataStore.Initialise();
        // No scene is loaded here, so the balancer is put in by hand.
        App.Scenes.Add(new SceneObject("managers", new GameBalancer()));
        foreach (var sheet in App.Definitions.All<BalanceTesting>()) Print(sheet);
        foreach (var sheet in App.Definitions.All<VehicleBalanceTesting>()) Print(sheet);
    }

    static void Print(BalanceTesting sheet)
    {
        sheet.UpdateValues();
        Console.WriteLine($"""
            {sheet.Id}: level {sheet.level} by fusing {sheet.rarity} items of level {sheet.itemLevel}, with {sheet.energyPerHour} energy an hour
            {sheet.xpRequiredForLevel} experience, {sheet.xpForFuse} an item
            {"",-12}{"items",8}{"hours",8}
            {"this level",-12}{sheet.requiredAmountOfItemForLevel,8}{sheet.minimumRequiredHoursForLevel,8}
            {"up to it",-12}{sheet.requiredAmountOfItemsUpToLevel,8}{sheet.minimumRequiredHoursUpToLevel,8}

            """);
    }

    static void Print(VehicleBalanceTesting sheet)
    {
        sheet.UpdateValues();
        // The headings line up with the rows: 18 for the id, 5 spaces and the 6 letters of the
        // first heading end at 29, as do 16 for the vehicle and 13 for its first range.
        Console.WriteLine($"{sheet.Id,-18}     damage attack speed    top speed acceleration deceleration     duration     cooldown        range needed super");
        // Both ends of a range are joined first and then padded as one text, so "1 - 2" gets eight
        // spaces before it.
        foreach (var row in sheet.testingValues)
            Console.WriteLine($"{row.vehicleID,-16}" + string.Concat(
                new[] { row.damageRange, row.attackSpeedRange, row.topSpeedRange, row.accelerationRange, row.decelerationRange, row.durationRange,
                    row.cooldownRange, row.rangeRange, row.requiredSuperRange }
                    .Select(range => FormattableString.Invariant($"{$"{range.X} - {range.Y}",13}"))));
    }
}
