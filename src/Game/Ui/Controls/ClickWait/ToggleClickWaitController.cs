using Engine.UI;

namespace Game;

[Waiting("For screens; none needs it yet.")]
public sealed partial class ToggleClickWaitController : ClickWaitController<Toggle>;
