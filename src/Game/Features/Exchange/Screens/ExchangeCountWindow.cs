/*
 * Keeps a count between 1 and the most that can be had, and multiplies both sides of an offer by
 * it. A derived window passes the amounts for one exchange; each change of the count draws the
 * sums anew, and the confirm button hands the count to the caller's action.
 */
using Engine.UI;
using UIExtension;

namespace Game;

/// <summary>Asks how often an offer is to be taken.</summary>
public abstract partial class ExchangeCountWindow : UIComponent
{
    [Authored] private TextGraphic _titleText = null!;
    [Authored] private ExchangeThing _given = null!;
    [Authored] private ExchangeThing _received = null!;
    [Authored] private UICountController _useCount = null!;
    [Authored] private Button _cancelBtn = null!;
    [Authored] private Button _exchangeBtn = null!;

    public void Close() => Owner.SetActive(false);

    /// <param name="rate">What one costs or brings, however many are chosen.</param>
    private protected void Show(string rate, (Goods Goods, int Count) given, (Goods Goods, int Count) received, long most, Action<int> exchange, long? held = null)
    {
        Owner.SetActive(true);
        _titleText.Text = rate;
        // This is the local Show below. A most of 0 still gives a range from 1 to 1.
        _useCount.OnChangeCount = Show;
        (_useCount.min, _useCount.max, _useCount.count) = (1, (int)Math.Clamp(most, 1, int.MaxValue), 1);
        Show(1);
        _cancelBtn.OnClick.Set(Close);
        _exchangeBtn.OnClick.Set(() =>
        {
            // Closed first, since the action may open the password window next.
            Close();
            exchange(_useCount.count);
        });

        void Show(int count)
        {
            // Widened to long before multiplying: 50,000 times 100,000 does not fit an int.
            _given.Show(given.Goods, (long)given.Count * count, held: held);
            _received.Show(received.Goods, (long)received.Count * count);
        }
    }
}
