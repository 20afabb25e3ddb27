/*
 * Runs the one measurement that the first argument names, and hands further arguments only to
 * those that take some. Measurements that return a number set the exit code with it, the others
 * end with 0.
 */
using Corvane.Benchmark;

switch (args.FirstOrDefault())
{
    case "autoplay":
        return await Play.Run(args[1..], onlyWatches: true);
    case "balance":
        Balance.Run();
        return 0;
    case "campaign":
        return await Campaign.Run(args[1..]);
    case "drawing":
        Drawing.Run();
        return 0;
    case "enemies":
        Crowd.Run();
        return 0;
    case "fight":
        Fight.Run();
        return 0;
    case "pages":
        Pages.Run(args[1..]);
        return 0;
    case "play":
        return await Play.Run(args[1..], onlyWatches: false);
    case "rooms":
        return await RoomDelay.Run();
    case "server":
        return await ServerLoad.Run();
    case "sheets":
        Sheets.Run();
        return 0;
    case "world":
        WorldSpeed.Run(args.ElementAtOrDefault(1));
        return 0;
    // A missing argument ends here too, because FirstOrDefault then gives null.
    default:
        Console.Error.WriteLine(
            "Say what to measure: autoplay MINUTES SEED, balance, campaign MINUTES SEED, drawing, enemies, fight, pages, play MINUTES SEED, rooms, server, "
            + "sheets, world");
        return 2;
}
