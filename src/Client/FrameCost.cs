using Game;

namespace Client;

/// <summary>The milliseconds of a frame.</summary>
/// <param name="Driver">Spent in the drawing driver.</param>
/// <param name="Draws">How often something was drawn, shadows included.</param>
/// <param name="Triangles">Of what was drawn.</param>
/// <param name="Compiling">Spent on code that ran for the first time.</param>
/// <param name="Collecting">For which the collector stopped the program.</param>
/// <param name="Step">Where the way to the sign-in stood when the frame ended.</param>
internal readonly record struct FrameCost(double Whole, double Driver, int Draws, int Triangles, double Compiling, double Collecting, LoginSequence Step);
