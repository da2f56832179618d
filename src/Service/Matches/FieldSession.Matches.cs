/*
 * Hands a client's requests to the match of its channel; without a match nothing happens beyond
 * the answer.
 */
using MultiGame;

namespace Service;

// What clients ask of the match that they play.
internal sealed partial class FieldSession
{
    public override void PlayerReady(Delegate_PlayerReady__out__ return_action__, Current current__)
    {
        return_action__(eSERVER_ERROR.SUCCESS);
        _channel.Match?.Ready(this);
    }

    public override void RequestPveNextFloor(Current current__) => _channel.Match?.Next();

    public override void RequestWithdraw(Delegate_RequestWithdraw__out__ return_action__, Current current__)
    {
        // Told before the match acts, and also where Withdraw does nothing, as in Match itself.
        return_action__(eSERVER_ERROR.SUCCESS);
        _channel.Match?.Withdraw(this);
    }
}
