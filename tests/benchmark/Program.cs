using Corvane.Benchmark;

switch (args.FirstOrDefault())
{
    case "rooms":
        return await RoomDelay.Run();
    case "server":
        return await ServerLoad.Run();
    default:
        Console.Error.WriteLine("Say what to measure: rooms, server");
        return 2;
}
