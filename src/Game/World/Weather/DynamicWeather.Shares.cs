/*
 * Turns a weather's share, from 0 to 1, into a number of drops, an opacity and a loudness. Begin
 * switches a weather on in full and starts its looping sound after a delay, ShowShares divides the
 * picture between the coming and the going weather during a blend, and End silences and hides one.
 * Begin and ShowShares both apply the share through Show.
 */
using System.Collections;
using Game;

namespace DynamicWeatherSystem;

// How much of a weather is there: its drops, their opacity and its sound.
public sealed partial class DynamicWeather
{
    private const float SoundDelay = 1, FullVolume = 80;

    private static readonly PropertyId s_color = "_MainColor";

    /// <summary>Devices that draw in software show half as many.</summary>
    private int Most => DrawQuality.Index == 0 ? m_particleMaxCount / 2 : m_particleMaxCount;

    /// <summary>
    /// An effect volume of 40 gives 0.5; without a sound manager it is 1.
    /// </summary>
    private static float Volume => Global.SoundManager is { } sound ? sound.EffectVolume / FullVolume : 1;

    /// <summary>Plays a sound at an object after some seconds; none without clip or object.</summary>
    public Routine? PlaySound(AudioClip? audioClip, SceneObject? target, float delay, float volume, bool loop)
    {
        if (!audioClip) Log.Error("Can't Find Sound Resource~!!");
        else if (!target) Log.Error("Can't Find target Object~!!");
        else
        {
            var source = target.GetComponent<AudioSource>().Live() ?? target.AddComponent<AudioSource>();
            (target.GetComponent<SoundObject>().Live() ?? target.AddComponent<SoundObject>()).SetAudioMixerGroup(AudioMixerGroupType.Effect);
            // Stopping the returned routine only helps during the delay; a sound that already
            // plays has to be stopped at its source.
            return Global.StartRoutine(Play(source, audioClip, delay, volume, loop));
        }
        return null;
    }

    protected override void OnDestroyed()
    {
        foreach (var entry in m_particles) entry.audioPlayerRoutine?.Stop();
        m_thunderAudioPlayerRoutine?.Stop();
    }

    private static IEnumerator Play(AudioSource source, AudioClip clip, float delay, float volume, bool loop)
    {
        yield return Wait.Seconds(delay);
        // The object may have been destroyed during the wait.
        if (!source) yield break;
        if (loop)
        {
            (source.Clip, source.Loop) = (clip, true);
            // The volume argument does not reach a loop, whose loudness Show sets on the source.
            source.Play();
        }
        else
        {
            source.PlayOneShot(clip, volume);
        }
    }

    private void Begin(ParticleInfo? entry)
    {
        if (entry is null) return;
        entry.particle.Live()?.Owner.SetActive(true);
        Show(entry, 1);
        if (!entry.audioClip) return;
        // A start that still waits is dropped, or the same weather begun twice would start its
        // sound twice.
        entry.audioPlayerRoutine?.Stop();
        var place = entry.particle.Live()?.Owner ?? Owner;
        entry.audioPlayerRoutine = PlaySound(entry.audioClip, place, SoundDelay, Volume, true);
        // PlaySound adds the source before the delay begins, so it is found here and Show can set
        // its volume early.
        entry.Sound = place.GetComponent<AudioSource>();
    }

    private static void End(ParticleInfo? entry)
    {
        if (entry is null) return;
        entry.audioPlayerRoutine?.Stop();
        entry.audioPlayerRoutine = null;
        entry.Sound.Live()?.Stop();
        if (!entry.particle) return;
        SetCount(entry, 0);
        entry.particle.Owner.SetActive(false);
    }

    /// <param name="share">Of the weather that comes; the one that goes has the rest.</param>
    private void ShowShares(float share)
    {
        // When a weather follows itself neither line runs, and it stays in full. Otherwise, with
        // 5000 drops and a share of 0.25, the going one gets 3750 and the coming one 1250.
        if (m_prevParticle is not null && m_prevParticle != m_currentParticle) Show(m_prevParticle, 1 - share);
        if (m_currentParticle is not null && m_prevParticle != m_currentParticle) Show(m_currentParticle, share);
    }

    private void Show(ParticleInfo entry, float share)
    {
        SetCount(entry, (int)(share * Most));
        SetParticleFadeInAndFadeOut(entry.renderer.Live()?.Material, share);
        // The splashes have a material of their own, which has to fade along with the rain.
        if (entry.type == WeatherParamsType.Rain) SetParticleFadeInAndFadeOut(m_rainDropParticle.Live()?.Material, share);
        if (entry.Sound) entry.Sound.Volume = share * Volume;
    }

    private static void SetCount(ParticleInfo entry, int count)
    {
        if (entry.particle) entry.particle.MaxCount = count;
        // Each child gets the whole count, not a part of it.
        foreach (var child in entry.childParticles)
            if (child) child.MaxCount = count;
    }

    private static void SetParticleFadeInAndFadeOut(Material? material, float alpha)
    {
        if (material && material.Has(s_color)) material.Set(s_color, material.GetColor(s_color).WithAlpha(alpha));
    }
}
