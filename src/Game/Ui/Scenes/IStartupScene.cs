namespace Game;

/// <summary>A screen shown while the program starts; the back key does nothing there.</summary>
public interface IStartupScene;
