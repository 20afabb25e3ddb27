/*
 * Logs a formatted error for an object and expects its kind, the text with a decimal point, and
 * the object's name.
 */
#define ENABLE_LOG
using Corvane.Engine.Tests;

namespace Corvane.Tests;

public class LoggerTests : HeadlessTest
{
    [Fact]
    public void Lines_reach_the_log_with_their_kind_and_the_object_they_concern()
    {
        CVLogger.LogErrorFormat(new SceneObject("robot"), "lost {0} of {1}", 1.5f, "two");
        Assert.Equal("Error: lost 1.5 of two (robot)", ExpectError());
    }
}
