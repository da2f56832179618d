/*
 * Opens a widget by its name, without a type for it.
 */
namespace Gallery.Widgets;

[Exhibit("undrawn", "A widget that nobody has drawn yet")]
internal static class Undrawn
{
    public static void Build(Stage stage) => Client.Start(stage).OpenUI("UIGuildContentsPopup", false);
}
