/*
 * Opens the mini-game and adds a MothPilot to its manager's object to play it.
 */
using Game.Tests.Login;

namespace Gallery.Title;

[Exhibit("mini-game-played", "The same with a hand that plays it")]
internal static class PlayedGame
{
    public static void Build(Stage stage) => LittleGame.Open(stage).Owner.AddComponent<MothPilot>();
}
