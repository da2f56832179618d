/*
 * Holds the command table and takes a typed line from text to method call. Execute announces the
 * line, has SyntaxAnalyzer split it, looks the name up, has Parser make the arguments and lets Run
 * call the method; a step that fails logs an error and ends the line there. The analyzer, parser,
 * logger and converters can be exchanged through properties. SelectCommand and AddLogCommandUsage
 * serve the suggestions and share the name lookup in Pick. Setting Types rebuilds the whole table.
 */
using System.Reflection;
using RTC.Base;
using RTC.Converter;
using RTC.Core.Extension;
using RTC.Interface;

namespace RTC.Core;

/// <summary>The developers' console: knows commands, runs lines, and tells its logger what came of them.</summary>
public sealed class RTConsole
{
    private Dictionary<string, CommandInfo> _commands = [];
    private ITypeConverterProvider _typeConverters = null!;

    /// <summary>
    /// Both go through their setters, which add the built-in commands and the PlainText converter.
    /// Warnings raised meanwhile can be logged, because Logger's initializer has run before this
    /// body.
    /// </summary>
    public RTConsole()
    {
        Types = new TypesProvider();
        TypeConverters = new TypeConverterProvider(this);
    }

    /// <summary>A command is about to run.</summary>
    public event EventHandler<CommandEvent>? CommandExecuted;

    /// <summary>Somebody typed a line.</summary>
    public event EventHandler<CommandReceivedEvent>? CommandReceived;

    /// <summary>A command failed.</summary>
    public event EventHandler<ExceptionEvent>? Exception;

    /// <summary>The game's own.</summary>
    public static RTConsole Instance { get; } = new();

    /// <summary>Knows only the commands that it is given.</summary>
    public bool DisableBuiltInCommands { get; set; }

    /// <summary>Keeps the console's own lines out of its log.</summary>
    public bool DisableInternalLogs { get; set; }

    /// <summary>Tells of failing commands instead of failing with them.</summary>
    public bool HandleExceptions { get; set; }

    public AbstractAnalyzer SyntaxAnalyzer { get; set; } = new Analyzer();

    public AbstractParser Parser { get; set; } = new Parser();

    /// <summary>
    /// Listeners subscribe to this object and not to the console, so a new logger has to be set
    /// before they do.
    /// </summary>
    public AbstractLogger Logger { get; set; } = new Logger();

    public ITypeConverterProvider TypeConverters
    {
        get => _typeConverters;
        set
        {
            _typeConverters = value;
            // Each provider that is set gets this converter, so PlainText parameters work with an
            // exchanged one too.
            value.Add(new PlainTextConverter());
        }
    }

    /// <summary>Replaces all commands but the built-in ones, whose names nobody else can have.</summary>
    public ITypesProvider Types
    {
        // DisableBuiltInCommands is read only here; changing it later has no effect until Types is
        // set again.
        set
        {
            var given = CommandsProvider.GetCommands(this, value.GetTypes());
            if (DisableBuiltInCommands)
            {
                _commands = given;
                return;
            }
            _commands = CommandsProvider.GetCommands(this, new BuiltInTypesProvider().GetTypes());
            foreach (var (alias, command) in given)
                if (!_commands.TryAdd(alias, command))
                    this.LogInternal(LogTypes.Warning, alias, $"Ignored {alias} because it's a built-in command name.");
        }
    }

    public IReadOnlyCollection<CommandInfo> Commands => _commands.Values;

    public CommandInfo? GetCommand(string command) => _commands.GetValueOrDefault(command);

    /// <summary>
    /// A blank line is dropped without an event. Listeners hear of any other line before it is
    /// checked, so they also learn of lines that never run.
    /// </summary>
    public void Execute(string? command)
    {
        if (string.IsNullOrWhiteSpace(command)) return;
        CommandReceived?.Invoke(this, new CommandReceivedEvent(command));
        if (Analyze(command) is not { } line) return;
        if (GetCommand(line.CommandName) is not { } found)
        {
            TellError(command, $"{line.CommandName} is not a valid command.");
            return;
        }
        var parameters = found.Method.GetParameters();
        var arguments = Parser.Parse(line, TypeConverters, parameters);
        // The standard Parser gives a value for each parameter when it succeeds, defaults
        // included; this count guards against an exchanged parser that returns fewer.
        var needed = parameters.Count(parameter => !parameter.HasDefaultValue);
        if (!arguments.IsValid) TellError(command, arguments.Errors);
        else if (arguments.Result.Length < needed)
            TellError(command, $"Minimum parameters required: {needed}", $"Got: {arguments.Result.Length}");
        else Run(command, found, arguments.Result);
    }

    /// <summary>Calls what the command does when it is picked from the suggestions.</summary>
    public void SelectCommand(string command) => Pick(command)?.SelectCommandMethodInfo?.Invoke(null, null);

    public void AddLogCommandUsage(string command)
    {
        if (Pick(command) is { } picked) this.LogInternal(LogTypes.Log, picked.Usage ?? "", "");
    }

    private void Run(string line, CommandInfo command, object?[] arguments)
    {
        try
        {
            // Inside the try, so an exception from a listener counts as a failure of the command
            // as well.
            CommandExecuted?.Invoke(this, new CommandEvent(command));
            // Without DoNotWrapExceptions the log and the Exception event would get a
            // TargetInvocationException instead of the command's own error.
            command.Method.Invoke(null, BindingFlags.DoNotWrapExceptions, null, arguments, null);
        }
        catch (Exception error) when (HandleExceptions)
        {
            this.LogInternal(LogTypes.Exception, line, $"Reflected Type -> {command.Method.ReflectedType}{Environment.NewLine}{error}");
            Exception?.Invoke(this, new ExceptionEvent(error));
        }
    }

    /// <summary>
    /// An unknown name gives null without a message, unlike in Execute; only a line the analyzer
    /// rejects is logged.
    /// </summary>
    private CommandInfo? Pick(string command) =>
        !string.IsNullOrWhiteSpace(command) && Analyze(command) is { } line ? GetCommand(line.CommandName) : null;

    private AnalyzerResult? Analyze(string command)
    {
        var line = SyntaxAnalyzer.Analyze(command);
        if (line.IsValid) return line;
        TellError(command, line.Errors);
        return null;
    }

    private void TellError(string command, params string[] lines) =>
        this.LogInternal(LogTypes.Error, command, string.Join(Environment.NewLine, lines));
}
