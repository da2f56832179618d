using Game;

namespace DynamicWeatherSystem;

// Lightning: now and then a short flicker of the whole picture, and thunder.
public sealed partial class DynamicWeather
{
    private const float FlashSeconds = 0.25f;
    private const int ChanceOfFlash = 25;

    /// <summary>At its height a flash makes the picture so much brighter.</summary>
    private const float Brightest = 0.9f;

    private static readonly PropertyId s_darkness = "_FinalColorDarkeness";

    private EventTimer m_thunerMainTimer;
    private EventTimer m_eventOneThunerTimer;
    private EventTimer m_eventTwoThunerTimer;
    private float m_addThunderIntensityRatio;
    private Routine? m_thunderAudioPlayerRoutine;
    private HDROutput? m_hdrOutput;

    private void FindScreenEffects()
    {
        if (m_hdrOutput is { ActiveAndEnabled: true }) return;
        // A flash goes on in the picture of the next camera, and not in that of the last.
        if (m_hdrOutput) m_hdrOutput.ExposureRatio = 1;
        m_hdrOutput = Camera.Main?.GetComponent<HDROutput>() is { ActiveAndEnabled: true } effects ? effects : null;
        if (m_hdrOutput && m_addThunderIntensityRatio != 0) m_hdrOutput.ExposureRatio = 1 + m_addThunderIntensityRatio;
    }

    private void BeginThunder(float interval)
    {
        m_thunerMainTimer.SetTimer(interval, 0);
        EndFlash();
    }

    private void UpdateThunder(float delta)
    {
        if (m_paramInfo.m_thunderTime == 0) return;
        if (m_thunerMainTimer.IsTimer() && m_thunerMainTimer.Update(delta))
        {
            m_thunerMainTimer.ResetTimer(0);
            if (RandomMath.GetRandomInt(100) < ChanceOfFlash) BeginFlash();
        }
        if (m_eventOneThunerTimer.IsTimer()) Flicker(delta);
    }

    private void BeginFlash()
    {
        var flicker = FlashSeconds / (RandomMath.GetRandomInt(3) + 1);
        m_eventOneThunerTimer.SetTimer(FlashSeconds, 0);
        m_eventTwoThunerTimer.SetTimer(flicker, 0);
        // No further chance while it flickers.
        m_thunerMainTimer.ClearTimer();
        if (!m_thunderAudioClip || m_currentParticle?.particle.Live() is not { } place) return;
        m_thunderAudioPlayerRoutine?.Stop();
        m_thunderAudioPlayerRoutine = PlaySound(m_thunderAudioClip, (m_rainDropParticle.Live() ?? place).Owner, flicker, Volume, false);
    }

    /// <summary>Bright and normal moments take turns, shorter and dimmer towards the end.</summary>
    private void Flicker(float delta)
    {
        if (m_eventOneThunerTimer.Update(delta))
        {
            EndFlash();
            m_thunerMainTimer.SetTimer(m_paramInfo.m_thunderTime, 0);
        }
        else if (m_eventTwoThunerTimer.IsTimer() && m_eventTwoThunerTimer.Update(delta))
        {
            m_eventTwoThunerTimer.SetTimer((m_eventOneThunerTimer.m_duration - m_eventOneThunerTimer.m_currentTime) * 0.25f, 0);
            Brighten(m_addThunderIntensityRatio != 0 ? 0 : MathF.Max(0, 1 - m_eventOneThunerTimer.GetPercent()) * Brightest);
        }
    }

    private void EndFlash()
    {
        m_eventOneThunerTimer.ClearTimer();
        m_eventTwoThunerTimer.ClearTimer();
        Brighten(0);
    }

    private void Brighten(float added)
    {
        if (m_addThunderIntensityRatio == added) return;
        m_addThunderIntensityRatio = added;
        // Without effects over the picture, the colours themselves become brighter.
        if (m_hdrOutput) m_hdrOutput.ExposureRatio = 1 + added;
        if (!m_hdrOutput || added == 0) ShaderGlobals.Set(s_darkness, -added);
    }
}
