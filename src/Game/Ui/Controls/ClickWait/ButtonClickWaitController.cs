using Engine.UI;

namespace Game;

public sealed partial class ButtonClickWaitController : ClickWaitController<Button>;
