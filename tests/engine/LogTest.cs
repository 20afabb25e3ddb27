/*
 * Checks that a console which throws on writing neither stops the caller of Log.Info nor keeps the
 * line from the listeners of Log.Written.
 */
namespace Corvane.Engine.Tests;

public class LogTest
{
    sealed class ClosedTerminal : StringWriter
    {
        public override void WriteLine(string? value) => throw new IOException("Input/output error");
    }

    [Fact]
    public void A_program_whose_terminal_was_closed_goes_on_to_save()
    {
        var (terminal, heard) = (Console.Out, "");
        void Hear(string line, bool isError) => heard += line;
        Log.Written += Hear;
        Console.SetOut(new ClosedTerminal());
        try
        {
            Log.Info("saving");
        }
        finally
        {
            Console.SetOut(terminal);
            Log.Written -= Hear;
        }
        // Lines are joined as they come, so a second one would fail this too.
        Assert.Equal("saving", heard);
    }
}
