namespace Game;

/// <summary>One of the things that a list over the page offers.</summary>
internal readonly record struct TradeChoice(string Name, Action Choose, bool IsChosen = false, Sprite? Icon = null, Color? Color = null);
