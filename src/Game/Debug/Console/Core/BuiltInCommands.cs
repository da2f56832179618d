namespace RTC.Core;

/// <summary>Commands that each console has, whatever else it is given; none so far.</summary>
public static class BuiltInCommands;
