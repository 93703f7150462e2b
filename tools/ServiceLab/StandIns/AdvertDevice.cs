/*
 * Wraps a device bridge and answers by itself only for classes whose name ends in ".Interstitial";
 * the rest goes to the wrapped one. An Advert moves from Load to Loaded by the clock, and on to
 * Show and Close by calls.
 */
using form;
using State = moriv.vanta.system.InterstitialAd.State;

namespace ServiceLab.StandIns;

/// <summary>The desktop, with adverts that fill the screen: each loads for two seconds, and shows until it is closed.</summary>
internal sealed class AdvertDevice(IDeviceBridge desktop) : IDeviceBridge
{
    public IDeviceObject OpenClass(string className) =>
        className.EndsWith(".Interstitial", StringComparison.Ordinal) ? new Advert() : desktop.OpenClass(className);

    public IDeviceObject Create(string className, params object?[] args) => desktop.Create(className, args);

    /// <summary>The class, and each advert that it starts.</summary>
    private sealed class Advert : IDeviceObject
    {
        private const int LoadMillis = 2000;

        private readonly long began_ = JSystem.CurrentTimeMillis();
        private State? shown_;

        /// <summary>
        /// A state in shown_ overrides the clock. Without one, 1999 ms after the start gives Load
        /// and 2000 ms gives Loaded.
        /// </summary>
        private State Now => shown_ ?? (JSystem.CurrentTimeMillis() - began_ < LoadMillis ? State.Load : State.Loaded);

        public void Call(string methodName, params object?[] args)
        {
            // For another name the throw comes before the assignment, so the state stays as it
            // was.
            shown_ = methodName == "show" ? State.Show : throw new MissingMethodException(methodName);
            // With 0 frames the form can be closed at once, and closing it sets Close here.
            FormManager.GetInstance().Push(new AdvertForm("ADVERT", 0, () => shown_ = State.Close));
        }

        public T Call<T>(string methodName, params object?[] args) => (T)(methodName switch
        {
            "startInterstitialAd" => new Advert(),
            "getState" => (object)(int)Now,
            _ => throw new MissingMethodException(methodName),
        });

        public T Get<T>(string fieldName) => throw new MissingFieldException(fieldName);

        public void Dispose() => shown_ = State.Close;
    }
}
