using Game;

namespace Gallery.Widgets;

/// <summary>One of the widgets that all features share, opened and filled as a feature would.</summary>
public sealed record Sample(string Name, string About, Action<UIManager> Open);
