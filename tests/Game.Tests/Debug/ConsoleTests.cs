/*
 * Types lines into an RTConsole and checks what comes of them. A good line ends in one of the
 * static commands below, which puts its arguments into s_got; a bad one leaves s_got null and adds
 * an entry to _lines through the logger's event. The constructor builds the console anew for each
 * test and empties both places. Two tests stand apart: one swaps in other command types, and one
 * tries the buffer of earlier lines without a console.
 */
using System.Numerics;
using RTC.Base;
using RTC.Converter;
using RTC.Core;
using RTC.Core.Extension;
using RTC.Interface;
using Log = RTC.Base.Log;

namespace Game.Tests.Debug;

public sealed class ConsoleTests
{
    /// <summary>
    /// Static because the commands that write it are static; null means that no command has stored
    /// anything since the constructor ran.
    /// </summary>
    private static object?[]? s_got;

    /// <summary>
    /// With HandleExceptions on, a failing command is logged and announced by an event; with it
    /// off, the exception reaches the caller of Execute.
    /// </summary>
    private readonly RTConsole _console = new() { HandleExceptions = true };
    private readonly List<Log> _lines = [];

    public ConsoleTests()
    {
        s_got = null;
        _console.Logger.LogAdded += (_, added) => _lines.Add(added.Log);
        // The place command takes a Vector3 and a list of ints, and these two converters serve it;
        // the int array of numbers works without one being added here.
        _console.AddType(new Vector3Converter());
        _console.AddType(new ListConverter(new IntConverter()));
        _console.Types = new Holder(typeof(Commands));
        // Setting up may log lines of its own, and the tests compare the whole list, so it starts
        // empty.
        _lines.Clear();
    }

    /// <summary>
    /// Command names heed case while the value TRUE does not, and spaces around a value are
    /// ignored. A tab does not part name from value, so the whole line is taken for the name.
    /// Quotes and brackets must be paired, even for a command that takes the rest of the line as it
    /// is: [[{ lacks one brace and two brackets.
    /// </summary>
    [Theory]
    [InlineData("flag TRUE", true)]
    [InlineData("flag 0", false)]
    [InlineData("number  -12 ", -12)]
    [InlineData("number", 7)]
    [InlineData("double 5.", 5.0)]
    [InlineData("letter 'x'", 'x')]
    [InlineData("text \"two  words [\"", "two  words [")]
    [InlineData("rest all \"of it", null, "Missing a quote.")]
    [InlineData("rest all of it", "all of it")]
    [InlineData("byte 255", (byte)255)]
    [InlineData("byte 50", null, "Invalid parameters.")]
    [InlineData("Flag true", null, "Flag is not a valid command.")]
    [InlineData("flag yes", null, "Invalid parameters.")]
    [InlineData("flag", null, "Invalid parameters.")]
    [InlineData("number 1.5", null, "Provided parameters do not match with the expected parameters.")]
    [InlineData("number\t1", null, "number\t1 is not a valid command.")]
    [InlineData("numbers [[{", null, "Missing (1x '}')  (2x ']') ")]
    [InlineData("numbers [1 2}", null, "Missing ']'.")]
    [InlineData("numbers 1 2]", null, "Extra ']' found.")]
    [InlineData("numbers [1,2]", null, "Invalid parameters.")]
    public void A_line_becomes_a_call_or_says_what_is_wrong_with_it(string line, object? value, string? error = null)
    {
        _console.Execute(line);
        // On an error s_got must still be null, which proves that the command was not called with
        // half-read values.
        Assert.Equal(error is null ? [value] : null, s_got);
        Assert.Equal(error is null ? [] : [new Log("Error", line, error)], _lines);
    }

    [Fact]
    public void Several_values_stand_in_brackets()
    {
        // Braces hold the parts of one vector and square brackets the items of a list; several
        // spaces between numbers count as one.
        _console.Execute("place { -0.5  3 7.25 } [1 -2 3]");
        Assert.Equal([new Vector3(-0.5f, 3, 7.25f), new List<int> { 1, -2, 3 }], s_got);
        _console.Execute("numbers []");
        Assert.Equal([Array.Empty<int>()], s_got);
    }

    /// <summary>
    /// Nothing is asserted, since the danger is time: matching that tried the 50,000 digits again
    /// from each position would hold up the test run. The x at the end makes the match fail only
    /// after all digits were read.
    /// </summary>
    [Fact]
    public void A_long_mistake_is_answered_at_once() => _console.Execute($"numbers [{new string('1', 50_000)}x]");

    [Fact]
    public void A_number_too_large_is_told()
    {
        // The digits pass as a number but exceed the Int32 maximum of 2,147,483,647, so it is the
        // conversion that fails, with a message of its own.
        _console.Execute("number 99999999999");
        Assert.StartsWith("Failed to convert '99999999999' to type Int32.", Assert.Single(_lines).Message);
    }

    [Fact]
    public void A_failing_command_is_announced_before_it_fails()
    {
        List<string> heard = [];
        _console.CommandReceived += (_, _) => heard.Add("received");
        _console.CommandExecuted += (_, _) => heard.Add("executed");
        _console.Exception += (_, failure) => heard.Add(failure.Exception.Message);
        _console.Execute("fail");
        // Both events come before the failure, so CommandExecuted does not tell that a command
        // succeeded.
        Assert.Equal(["received", "executed", "on purpose"], heard);
        Assert.Equal("Exception", Assert.Single(_lines).Type);
        _console.HandleExceptions = false;
        // The caller gets the command's own exception type, not one wrapped around it by the
        // reflection call.
        Assert.Throws<InvalidOperationException>(() => _console.Execute("fail"));
    }

    [Fact]
    public void Names_given_twice_are_made_different()
    {
        _console.Types = new Holder(typeof(Twice));
        // The first command keeps the alias; the second falls back to class and method name, the
        // form that a command without an alias gets as well. The type is handed over twice and yet
        // yields each command once.
        Assert.Equal(["same", "Twice.Second", "Twice.Unnamed"], _console.Commands.Select(command => command.Alias));
        Assert.Equal(2, _lines.Count(line => line is { Type: "Warning", Title: "Commands provider" }));
    }

    [Fact]
    public void Arrows_go_through_earlier_lines()
    {
        var lines = new RTC.CircularBuffer<string>(5);
        foreach (var line in new[] { "a", "b", "c" }) lines.Add(line);
        // The buffer has five slots and only three are filled. Going back meets an empty slot
        // first, then the lines from newest to oldest, then an empty slot again.
        Assert.Equal([null, "c", "b", "a", null], Enumerable.Range(0, 5).Select(_ => lines.GetPrevious()));
        lines = new RTC.CircularBuffer<string>(5);
        lines.Add("a");
        lines.Add("b");
        // Going forward starts at the oldest line and returns to it after the newest, without
        // stopping at the three empty slots.
        Assert.Equal(["a", "b", "a"], Enumerable.Range(0, 3).Select(_ => lines.GetNext()));
    }

    private sealed class Holder(Type type) : ITypesProvider
    {
        /// <summary>
        /// Names the type twice so that a repeated type is part of each test's setup.
        /// </summary>
        public IEnumerable<Type> GetTypes() => [type, type];
    }

    private static class Commands
    {
        [Command(Alias = "flag")] public static void Flag(bool value) => s_got = [value];
        /// <summary>
        /// The default is what the line "number" without a value must deliver.
        /// </summary>
        [Command(Alias = "number")] public static void Number(int value = 7) => s_got = [value];
        [Command(Alias = "double")] public static void Double(double value) => s_got = [value];
        [Command(Alias = "byte")] public static void Byte(byte value) => s_got = [value];
        [Command(Alias = "letter")] public static void Letter(char value) => s_got = [value];
        [Command(Alias = "text")] public static void Text(string value) => s_got = [value];
        /// <summary>
        /// PlainText takes the rest of the line, spaces included, without quotes around it.
        /// </summary>
        [Command(Alias = "rest")] public static void Rest(PlainText value) => s_got = [value.Value];
        [Command(Alias = "numbers")] public static void Numbers(int[] value) => s_got = [value];
        [Command(Alias = "place")] public static void Place(Vector3 place, List<int> values) => s_got = [place, values];
        [Command(Alias = "fail")] public static void Fail() => throw new InvalidOperationException("on purpose");
    }

    private static class Twice
    {
        /// <summary>
        /// The bodies are empty because these commands are listed and never run.
        /// </summary>
        [Command(Alias = "same")] public static void First() { }
        [Command(Alias = "same")] public static void Second() { }
        [Command] public static void Unnamed() { }
    }
}
