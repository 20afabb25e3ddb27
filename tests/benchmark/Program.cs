using Corvane.Benchmark;

switch (args.FirstOrDefault())
{
    case "rooms":
        return await RoomDelay.Run();
    default:
        Console.Error.WriteLine("Say what to measure: rooms");
        return 2;
}
