using Corvane.Benchmark;

Drawing.Run();
