using Engine.Input;

partial class AbilityManager
{
    /// <summary>Aims a skill with the first held pointer, and casts it on release.</summary>
    private sealed class SkillHandler(AbilityManager hub, ShopSkill skill) : ITouchHandler
    {
        private int? _pointerId;

        public bool AimsAtSlots => skill.CastType == SkillCastType.TurretSlot;

        void ITouchHandler.Locked(ITouchSender sender)
        {
            hub.Joystick?.CatchesPointer = false;
            foreach (TurretSlot slot in TurretSlot.Instances)
                slot.Pressed += GunSlotPressed;
        }

        void ITouchHandler.Release()
        {
            hub.Joystick?.CatchesPointer = true;
            foreach (TurretSlot slot in TurretSlot.Instances)
                slot.Pressed -= GunSlotPressed;
            hub.EndCastingSkill();
        }

        /// <summary>Shows the marker under the mouse before it is pressed.</summary>
        void ITouchHandler.Update(ITouchSender sender)
        {
            PointerEvent mouse = Game.Current.Pointers.Mouse;
            if (_pointerId is null && mouse.Target.Exists() && mouse.Target.Get<TouchHandlerRouter>() is not null)
                Show(mouse.Position);
        }

        void ITouchHandler.PointerDown(HandlerArgs args) => Aim(args.eventData);

        void ITouchHandler.Drag(HandlerArgs args) => Aim(args.eventData);

        void ITouchHandler.PointerUp(HandlerArgs args)
        {
            if (args.eventData.Id != _pointerId)
                return;
            _pointerId = null;
            CastingSkillArgs aim = hub.Indicators.Complete(hub._castingArgs);
            bool isValid = SkillCastValidation?.Invoke(new SkillCastValidationEventArgs(aim, skill)) ?? true;
            if (isValid && hub.Indicators.Area is { } area && !area.Contains(aim.SpotPosition))
            {
                area.Alert();
                isValid = false;
            }

            if (!isValid)
                RejectAim();
            else if (skill.CastType is SkillCastType.Line or SkillCastType.Position or SkillCastType.PositionInSquare)
                hub.CastSkill(skill, aim);
        }

        /// <summary>Plays the alert. The player can aim again.</summary>
        private void RejectAim()
        {
            AssetManager.Instance.CastingAlert.Play();
            hub.Indicators.ClearIndicators();
        }

        /// <summary>Aims with the given pointer, which may already have been held when the skill's key was pressed.</summary>
        private void Aim(PointerEvent pointer)
        {
            if ((_pointerId ??= pointer.Id) == pointer.Id)
                Show(pointer.Position);
        }

        private void Show(Vector2 screenPosition)
        {
            if (skill.CastType == SkillCastType.Line)
                hub.Indicators.UpdateLine(screenPosition, hub._castingArgs);
            else if (skill.CastType is SkillCastType.Position or SkillCastType.PositionInSquare)
                hub.Indicators.UpdateSpot(screenPosition, hub._castingArgs);
        }

        private void GunSlotPressed(TurretSlot slot)
        {
            if (AimsAtSlots && slot.Occupied() && !PauseStack.IsGamePaused)
                hub.CastSkill(skill, new CastingSkillArgs { SelectedTurret = slot });
        }
    }
}
