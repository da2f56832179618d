using Engine.UI;

namespace Game;

[Waiting("For screens; none needs it yet.")]
public sealed partial class ButtonClickWaitController : ClickWaitController<Button>;
