using Corvane.Benchmark;

switch (args.FirstOrDefault())
{
    case "drawing":
        Drawing.Run();
        return 0;
    case "rooms":
        return await RoomDelay.Run();
    case "server":
        return await ServerLoad.Run();
    default:
        Console.Error.WriteLine("Say what to measure: drawing, rooms, server");
        return 2;
}
